// The numbers of the battle are shared with the server.
export * from '../rules/battleglobaldefine';

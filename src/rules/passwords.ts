// Where passwords may go. The client asks before it sends one, and the server before it advises anybody to use one.

/** Whether a password may be sent to this URL: only through https, or to this machine. */
export const isPrivate = (url: string): boolean => /^https:|^http:\/\/(localhost|127\.0\.0\.1|\[::1\])([:/]|$)/.test(url);

// The parts of PixiJS that the engine draws with. Without a browser PixiJS still asks for a navigator while it loads.
import './navigator';

export { Bounds, Container, Graphics as Pen, Matrix, Rectangle, Texture, ViewContainer } from 'pixi.js';

// The parts of PixiJS that the engine draws with. Without a browser PixiJS still asks for a navigator while it loads.
import './navigator';

export {
  Buffer as GpuBuffer,
  BufferUsage,
  Container,
  colorBitGl,
  compileHighShaderGlProgram,
  DefaultBatcher,
  type Effect,
  ExtensionType,
  extensions,
  Geometry,
  Graphics as Pen,
  generateTextureBatchBitGl,
  getBatchSamplersUniformGroup,
  ImageSource,
  type InstructionSet,
  type Matrix,
  type RenderPipe,
  roundPixelsBitGl,
  Shader,
  Texture,
  TextureSource,
  Ticker,
  ViewContainer,
  WebGLRenderer,
} from 'pixi.js';

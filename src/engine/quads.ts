// All that the engine draws is made of quads: pieces of one texture, put into large batches whatever their look.
import { type Clip, openClip } from './clip';
import {
  BufferUsage,
  colorBitGl,
  compileHighShaderGlProgram,
  DefaultBatcher,
  ExtensionType,
  extensions,
  Geometry,
  GpuBuffer,
  generateTextureBatchBitGl,
  getBatchSamplersUniformGroup,
  type InstructionSet,
  type RenderPipe,
  roundPixelsBitGl,
  Shader,
  Texture,
  ViewContainer,
  type WebGLRenderer,
} from './pixi';

/** How the colours of the texture are taken: as they are, gray, all white, or as light that is added to what lies below. */
export type Look = 'normal' | 'gray' | 'white' | 'light';
const LOOKS: Record<Look, number> = { normal: 0, gray: 2, white: 4, light: 8 };

let indices = new Uint16Array(0);
/** Makes sure that the shared index list, two triangles a quad, is long enough for this many quads. */
function trianglesFor(quads: number) {
  if (indices.length >= quads * 6) return;
  indices = new Uint16Array(Math.max(64, quads * 2) * 6);
  for (let i = 0, q = 0; i < indices.length; i += 6, q += 4) indices.set([q, q + 1, q + 2, q, q + 2, q + 3], i);
}

/** All that a list of quads draws. Many lists can show the same. */
export type Shape = Readonly<Pick<Quads, 'texture' | 'positions' | 'uvs' | 'shown' | 'count' | 'covered'>>;

/** A list of quads of one texture. Coordinates are the node's, but y runs downwards as PixiJS has it. */
export class Quads extends ViewContainer {
  override readonly renderPipeId = 'quads';
  texture = Texture.EMPTY;
  look: Look = 'normal';
  positions = new Float32Array(0);
  uvs = new Float32Array(0);
  /** The opacity of each quad, 0 to 1, negative for additive ones; null: all are opaque. */
  shown: Float32Array | null = null;
  /** Quads in use; those behind them are not drawn. */
  count = 0;
  /** The number of quads at the start that the others cover. During a fade they fade faster, or they would show through. */
  covered = 0;
  private room = 0;
  private color = '#ffffff';
  readonly element = new Element(this);

  constructor() {
    super({});
  }
  get batched() {
    return true;
  }
  /** Sets the tint, #rrggbb, and the look. PixiJS parses a tint whenever it is set, so only a new one is. */
  paint(color: string, look: Look) {
    if (color !== this.color) this.tint = this.color = color;
    if (look === this.look) return;
    this.look = look;
    this.onViewUpdate();
  }
  /** Begins anew, with room for so many quads. */
  begin(texture: Texture, quads: number, fading = false) {
    this.texture = texture;
    this.count = 0;
    if (quads > this.room || quads * 4 < this.room) {
      trianglesFor(quads);
      this.room = quads;
      this.positions = new Float32Array(quads * 8);
      this.uvs = new Float32Array(quads * 8);
      this.shown = fading ? new Float32Array(quads) : null;
    }
  }
  /** Adds an upright quad. */
  add(x0: number, y0: number, x1: number, y1: number, u0: number, v0: number, u1: number, v1: number) {
    const at = this.count++ * 8;
    const p = this.positions;
    p[at] = p[at + 6] = x0;
    p[at + 1] = p[at + 3] = y0;
    p[at + 2] = p[at + 4] = x1;
    p[at + 5] = p[at + 7] = y1;
    this.map(at, u0, v0, u1, v1);
  }
  /** Adds a quad that a matrix has moved: the box x, y, w, h in the space of that matrix. */
  addMoved(m: readonly number[], x: number, y: number, w: number, h: number, u0: number, v0: number, u1: number, v1: number, shown = 1) {
    if (this.shown) this.shown[this.count] = shown;
    const at = this.count++ * 8;
    const p = this.positions;
    const [a, b, c, d, tx, ty] = m;
    const left = a * x + c * y + tx;
    const top = b * x + d * y + ty;
    p[at] = left;
    p[at + 1] = top;
    p[at + 2] = left + a * w;
    p[at + 3] = top + b * w;
    p[at + 4] = left + a * w + c * h;
    p[at + 5] = top + b * w + d * h;
    p[at + 6] = left + c * h;
    p[at + 7] = top + d * h;
    this.map(at, u0, v0, u1, v1);
  }
  private map(at: number, u0: number, v0: number, u1: number, v1: number) {
    const uvs = this.uvs;
    uvs[at] = uvs[at + 6] = u0;
    uvs[at + 1] = uvs[at + 3] = v0;
    uvs[at + 2] = uvs[at + 4] = u1;
    uvs[at + 5] = uvs[at + 7] = v1;
  }
  /** Finishes the list, so that what was added is drawn. */
  end() {
    this.positions.fill(0, this.count * 8); // the unused quads collapse to nothing
    this.onViewUpdate();
  }

  /** A copy of what the list draws now, to be shown again. */
  copy(): Shape {
    const { texture, count, covered } = this;
    return { texture, count, covered, positions: this.positions.slice(), uvs: this.uvs.slice(), shown: this.shown?.slice() ?? null };
  }
  show(shape: Shape) {
    if (shape.positions === this.positions) return;
    ({ texture: this.texture, positions: this.positions, uvs: this.uvs, shown: this.shown, count: this.count, covered: this.covered } = shape);
    this.room = -1; // the arrays are borrowed: the next begin() allocates new ones
    this.onViewUpdate();
  }

  protected override updateBounds() {
    const b = this._bounds.clear();
    for (let i = 0; i < this.count * 8; i += 2) b.addFrame(this.positions[i], this.positions[i + 1], this.positions[i], this.positions[i + 1]);
  }
}

/** What the batcher sees of a list of quads. */
class Element {
  readonly batcherName = 'quads';
  readonly topology = 'triangle-list';
  readonly packAsQuad = false;
  readonly attributeOffset = 0;
  readonly indexOffset = 0;
  texture = Texture.EMPTY;
  attributeSize = 0;
  indexSize = 0;
  clip: Clip | null = null;
  // kept by the batcher
  _textureId = 0;
  _attributeStart = 0;
  _indexStart = 0;
  _batcher: QuadBatcher = null!;
  _batch = null!;

  constructor(readonly quads: Quads) {}
  get indices() {
    return indices;
  }
  get positions() {
    return this.quads.positions;
  }
  get uvs() {
    return this.quads.uvs;
  }
  get transform() {
    return this.quads.groupTransform;
  }
  get color() {
    return this.quads.groupColorAlpha;
  }
  get blendMode() {
    return this.quads.groupBlendMode;
  }
  get roundPixels() {
    return LOOKS[this.quads.look] as 0 | 1;
  }
}

/**
 * Batches quads; the shader grays and whitens, so that no filter breaks a batch. It stands on the inside of PixiJS's batcher, which any release may change:
 * so package.json names one exact version. Whoever takes another one looks at the screens, and runs the benchmark.
 */
class QuadBatcher extends DefaultBatcher {
  static override extension = { type: [ExtensionType.Batcher], name: 'quads' } as unknown as typeof DefaultBatcher.extension;
  private static shaders = new Map<number, Shader>();

  constructor(options: { maxTextures: number }) {
    super(options);
    this.name = 'quads' as typeof this.name;
    this.geometry.destroy(true);
    this.geometry = makeGeometry();
    this.vertexSize = VERTEX;
    const known = QuadBatcher.shaders.get(options.maxTextures);
    this.shader = known ?? makeShader(options.maxTextures);
    QuadBatcher.shaders.set(options.maxTextures, this.shader);
  }
  override packAttributes(
    element: Element & Parameters<DefaultBatcher['packAttributes']>[0],
    floats: Float32Array,
    ints: Uint32Array,
    index: number,
    textureId: number,
  ) {
    const { positions, uvs, shown, covered, groupTransform, groupColorAlpha: color } = element.quads;
    const { a, b, c, d, tx, ty } = groupTransform;
    const opacity = color >>> 24;
    const look = element.roundPixels;
    const box = element.clip?.carried;
    for (let q = 0, from = 0; from < positions.length; q++) {
      const own = shown ? shown[q] : 1;
      const alpha = Math.round(Math.abs(own) * (q < covered ? (opacity * opacity) / 255 : opacity));
      const tint = (color & 0xffffff) | (alpha << 24);
      const textureAndLook = (textureId << 16) | (own < 0 ? LOOKS.light : look);
      for (const end = from + 8; from < end; from += 2, index += VERTEX) {
        const x = positions[from];
        const y = positions[from + 1];
        const placedX = (floats[index] = a * x + c * y + tx);
        const placedY = (floats[index + 1] = b * x + d * y + ty);
        floats[index + 2] = uvs[from];
        floats[index + 3] = uvs[from + 1];
        ints[index + 4] = tint;
        ints[index + 5] = textureAndLook;
        floats[index + 6] = box ? placedX - box.x0 : 1;
        floats[index + 7] = box ? placedY - box.y0 : 1;
        floats[index + 8] = box ? box.x1 - placedX : 1;
        floats[index + 9] = box ? box.y1 - placedY : 1;
      }
    }
  }
}

/** Words of four bytes in a corner of a quad: PixiJS's own six, and how far it lies inside each edge of its clip. */
const VERTEX = 10;

function makeGeometry(): Geometry {
  const make = (data: Float32Array | Uint32Array, usage: number) => new GpuBuffer({ data, usage: usage | BufferUsage.COPY_DST, shrinkToFit: false });
  const buffer = make(new Float32Array(1), BufferUsage.VERTEX);
  const at = (word: number) => ({ buffer, stride: 4 * VERTEX, offset: 4 * word });
  return new Geometry({
    attributes: {
      aPosition: { ...at(0), format: 'float32x2' },
      aUV: { ...at(2), format: 'float32x2' },
      aColor: { ...at(4), format: 'unorm8x4' },
      aTextureIdAndRound: { ...at(5), format: 'uint16x2' },
      aInside: { ...at(6), format: 'float32x4' },
    },
    indexBuffer: make(new Uint32Array(1), BufferUsage.INDEX),
  });
}

const clipBit = {
  name: 'clip-bit',
  vertex: { header: 'in vec4 aInside;\nout vec4 vInside;', main: 'vInside = aInside;' },
  fragment: { header: 'in vec4 vInside;', end: 'if (any(lessThan(vInside, vec4(0.)))) finalColor = vec4(0.);' },
};
/** Gray is darker than the colours and a little blue: a gold button would turn white, and look as if it could be tapped. */
const lookBit = {
  name: 'look-bit',
  vertex: { header: 'out float vLook;', main: 'vLook = aTextureIdAndRound.x;' },
  fragment: {
    header: 'in float vLook;',
    end: `if (vLook > 7.) finalColor.a = 0.;
          else if (vLook > 3.) finalColor.rgb = vec3(finalColor.a);
          else if (vLook > 1.) finalColor.rgb = dot(finalColor.rgb, vec3(.3, .59, .11)) * vec3(.7, .77, .77);`,
  },
};
const makeShader = (maxTextures: number) =>
  new Shader({
    glProgram: compileHighShaderGlProgram({ name: 'quads', bits: [colorBitGl, generateTextureBatchBitGl(maxTextures), roundPixelsBitGl, lookBit, clipBit] }),
    resources: { batchSamplers: getBatchSamplersUniformGroup(maxTextures) },
  });

/** Hands quads to the batches. */
class QuadPipe implements RenderPipe<Quads> {
  static extension = { type: [ExtensionType.WebGLPipes], name: 'quads' } as const;
  constructor(private readonly renderer: WebGLRenderer) {}

  addRenderable({ element, texture, positions }: Quads, instructions: InstructionSet) {
    element.texture = texture;
    element.clip = openClip;
    element.attributeSize = positions.length / 2;
    element.indexSize = (positions.length / 8) * 6;
    if (element.attributeSize) this.renderer.renderPipes.batch.addToBatch(element, instructions);
  }
  updateRenderable({ element }: Quads) {
    if (element.attributeSize) element._batcher.updateElement(element);
  }
  /** Whether the quads no longer fit their place in the batch. */
  validateRenderable({ element, texture, positions }: Quads) {
    if (element.attributeSize !== positions.length / 2) return true;
    return element.attributeSize > 0 && !element._batcher.checkAndUpdateTexture(element, texture);
  }
  destroy() {}
}

extensions.add(QuadBatcher, QuadPipe);

import type { AnimationDocument } from './AnimationDocument';
import { parseHex } from './colorMath';

export type AnimationEdit = {
  readonly layers: readonly string[];
  /** "first" leaves further layers of the same name as they are drawn. */
  readonly search: 'first' | 'all';
  readonly groups: readonly string[];
  readonly property: 'fill' | 'stroke';
};

const shapeTypes = { fill: 'fl', stroke: 'st' } as const;

const recolor = (document: AnimationDocument, edits: readonly AnimationEdit[], color: string) => {
  const { red, green, blue } = parseHex(color);
  const value = [red / 255, green / 255, blue / 255, 1];

  for (const { layers, search, groups, property } of edits) {
    for (const layerName of layers) {
      const found = document.layers.filter(({ nm }) => nm === layerName);
      for (const layer of search === 'first' ? found.slice(0, 1) : found) {
        for (const group of layer.shapes ?? []) {
          for (const shape of groups.includes(group.nm ?? '') ? (group.it ?? []) : []) {
            if (shape.c && shape.ty === shapeTypes[property]) {
              shape.c.k = value;
            }
          }
        }
      }
    }
  }
};

/** A copy of an animation in a colour of its own, loaded when it is first drawn. */
export class ColoredAnimation {
  private loaded?: AnimationDocument;
  private color = '#000000';

  constructor(
    private readonly load: () => AnimationDocument,
    private readonly edits: readonly AnimationEdit[],
  ) {}

  /** A document that is already in use changes in place. */
  paint(color: string) {
    this.color = color;
    if (this.loaded) {
      recolor(this.loaded, this.edits, color);
    }
  }

  get document() {
    if (!this.loaded) {
      this.loaded = JSON.parse(JSON.stringify(this.load())) as AnimationDocument;
      recolor(this.loaded, this.edits, this.color);
    }
    return this.loaded;
  }
}

/** Paints every copy now and gives their documents, each loaded when it is read. */
export const paintAnimations = <Name extends string>(
  copies: Readonly<Record<Name, ColoredAnimation>>,
  colors: Readonly<Record<Name, string>>,
): Readonly<Record<Name, AnimationDocument>> => {
  const documents = {} as Record<Name, AnimationDocument>;
  for (const name of Object.keys(copies) as Name[]) {
    copies[name].paint(colors[name]);
    Object.defineProperty(documents, name, {
      enumerable: true,
      get: () => copies[name].document,
    });
  }
  return documents;
};

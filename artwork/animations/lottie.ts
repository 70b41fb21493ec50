import sharp from 'sharp';
import { svg } from '../svg';

/** A property over time: what it is at each named frame. */
type Steps = readonly (readonly [frame: number, value: number | readonly number[], ease?: Ease])[];
type Value = number | readonly number[] | Steps;
type Ease = keyof typeof eases;

/** How a property leaves one frame and arrives at the next. */
const eases = {
  soft: { o: [0.4, 0], i: [0.3, 1] },
  steady: { o: [0.167, 0.167], i: [0.833, 0.833] },
  /** Fast at first, as something thrown. */
  thrown: { o: [0.1, 0.5], i: [0.35, 1] },
  /** Beyond its aim and back. */
  spring: { o: [0.3, 0], i: [0.3, 1.7] },
} as const;

const list = (value: number | readonly number[]) =>
  typeof value === 'number' ? [value] : [...value];
const isSteps = (value: Value): value is Steps => Array.isArray(value) && Array.isArray(value[0]);

function property(value: Value): object {
  if (!isSteps(value)) return { a: 0, k: value };
  return {
    a: 1,
    k: value.map(([frame, at, ease = 'soft'], index) => {
      if (index === value.length - 1) return { t: frame, s: list(at) };
      const { o, i } = eases[ease];
      return { t: frame, s: list(at), o: { x: [o[0]], y: [o[1]] }, i: { x: [i[0]], y: [i[1]] } };
    }),
  };
}

export interface Place {
  at?: Value;
  anchor?: readonly number[];
  /** In per cent. */
  scale?: Value;
  turn?: Value;
  opacity?: Value;
  from?: number;
  to?: number;
}

const placed = ({
  at = [0, 0],
  anchor = [0, 0],
  scale = [100, 100],
  turn = 0,
  opacity = 100,
}: Place) => ({
  p: property(at),
  a: property(anchor),
  s: property(scale),
  r: property(turn),
  o: property(opacity),
});

interface Layer {
  place: Place;
  content: object;
}

export const picture = (name: string, place: Place): Layer => ({
  place,
  content: { ty: 2, refId: name },
});

/** A group of layers that moves as one. */
export const group = (name: string, [w, h]: readonly [number, number], place: Place): Layer => ({
  place,
  content: { ty: 0, refId: name, w, h },
});

const still = { ty: 'tr', ...placed({}) };

const colour = (hex: string) =>
  [1, 3, 5].map((at) => Number((Number.parseInt(hex.slice(at, at + 2), 16) / 255).toFixed(3)));

export const fill = (hex: string) => ({
  ty: 'fl',
  c: property([...colour(hex), 1]),
  o: property(100),
  r: 1,
});

export const pen = (hex: string, width: number) => ({
  ty: 'st',
  c: property([...colour(hex), 1]),
  o: property(100),
  w: property(width),
  lc: 2,
  lj: 2,
});

/** A line whose colour runs along x from one end to the other. */
export const gradientPen = (from: string, to: string, length: number, width: number) => ({
  ty: 'gs',
  s: property([0, 0]),
  e: property([length, 0]),
  t: 1,
  g: { p: 2, k: property([0, ...colour(from), 1, ...colour(to)]) },
  o: property(100),
  w: property(width),
  lc: 2,
  lj: 2,
});

/** Shows a line only between two shares of its length, in per cent. */
export const trim = (start: Value, end: Value, offset: Value = 0) => ({
  ty: 'tm',
  s: property(start),
  e: property(end),
  o: property(offset),
  m: 1,
});

export const disc = (radius: number) => ({
  ty: 'el',
  p: property([0, 0]),
  s: property([radius * 2, radius * 2]),
});

export const box = (width: number, height: number, radius = 0) => ({
  ty: 'rc',
  p: property([0, 0]),
  s: property([width, height]),
  r: property(radius),
});

export const polyline = (points: readonly (readonly [number, number])[], isClosed = false) => {
  const none = points.map(() => [0, 0]);
  return { ty: 'sh', ks: { a: 0, k: { c: isClosed, v: points, i: none, o: none } } };
};

export const shape = (parts: readonly object[], place: Place): Layer => ({
  place,
  content: { ty: 4, shapes: [{ ty: 'gr', it: [...parts, still] }] },
});

/** The first layer lies on top. */
const stack = (layers: readonly Layer[], length: number) =>
  layers.map(({ place, content }, index) => ({
    ind: index + 1,
    ip: place.from ?? 0,
    op: place.to ?? length,
    st: 0,
    sr: 1,
    bm: 0,
    ddd: 0,
    ...content,
    ks: placed(place),
  }));

export interface Film {
  name: string;
  size: readonly [width: number, height: number];
  /** In frames. */
  length: number;
  rate?: number;
  layers: readonly Layer[];
  /** Drawings on a field of 100 by 100, or of their own size, by the name that layers use. */
  pictures?: Readonly<Record<string, { drawing: string; size: readonly [number, number] }>>;
  groups?: Readonly<Record<string, readonly Layer[]>>;
}

async function embedded(id: string, drawing: string, [w, h]: readonly [number, number]) {
  const source = Buffer.from(svg({ width: w, height: h, density: 1 }, drawing));
  const png = await sharp(source).png({ palette: true, quality: 95, effort: 10 }).toBuffer();
  return { id, w, h, u: '', p: `data:image/png;base64,${png.toString('base64')}`, e: 1 };
}

/** An animation document that holds its own pictures and runs no code. */
export async function film({
  name,
  size,
  length,
  rate = 60,
  layers,
  pictures = {},
  groups = {},
}: Film) {
  const [w, h] = size;
  return {
    v: '5.7.4',
    fr: rate,
    ip: 0,
    op: length,
    w,
    h,
    nm: name,
    ddd: 0,
    assets: [
      ...(await Promise.all(
        Object.entries(pictures).map(([id, { drawing, size: own }]) => embedded(id, drawing, own)),
      )),
      ...Object.entries(groups).map(([id, own]) => ({ id, layers: stack(own, length) })),
    ],
    layers: stack(layers, length),
    markers: [],
  };
}

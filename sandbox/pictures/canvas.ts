/** Collects the gradients of one SVG picture and turns the motifs' shorthand into shapes with volume. */

type Rgb = [number, number, number];

const toRgb = (colour: string): Rgb => {
  const hex = colour.length === 4 ? colour.replace(/[^#]/g, '$&$&') : colour;
  return [1, 3, 5].map((start) => Number.parseInt(hex.slice(start, start + 2), 16)) as Rgb;
};

/** `share` of the way from one colour to the other. */
export function mix(from: string, to: string, share: number): string {
  const [start, end] = [toRgb(from), toRgb(to)];
  const channels = start.map((value, index) => Math.round(value + ((end[index] ?? 0) - value) * share));
  return `#${channels.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}
export const lighter = (colour: string, share: number) => mix(colour, '#ffffff', share);
export const darker = (colour: string, share: number) => mix(colour, '#12061f', share);

type Stop = [offset: number, colour: string, opacity?: number];

export class Canvas {
  #defs = new Map<string, string>();

  #define(definition: string): string {
    const id = this.#defs.get(definition) ?? `d${this.#defs.size}`;
    this.#defs.set(definition, id);
    return `url(#${id})`;
  }

  #stops = (stops: Stop[]) =>
    stops
      .map(
        ([offset, colour, opacity = 1]) =>
          `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${opacity}"/>`,
      )
      .join('');

  /** From top to bottom, or along another direction. */
  linear(stops: Stop[], direction = 'x1="0" y1="0" x2="0" y2="1"'): string {
    return this.#define(`<linearGradient id="ID" ${direction}>${this.#stops(stops)}</linearGradient>`);
  }

  radial(stops: Stop[], place = 'cx=".5" cy=".5" r=".5"'): string {
    return this.#define(`<radialGradient id="ID" ${place}>${this.#stops(stops)}</radialGradient>`);
  }

  /** A colour with light from above. */
  solid(colour: string): string {
    return this.linear(
      [
        [0, lighter(colour, 0.38)],
        [0.45, colour],
        [1, darker(colour, 0.34)],
      ],
      'x1=".25" y1="0" x2=".6" y2="1"',
    );
  }

  svg(width: number, height: number, body: string): string {
    const defs = [...this.#defs].map(([definition, id]) => definition.replace('ID', id)).join('');
    return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}"><defs>${defs}</defs>${body}</svg>`;
  }

  /**
   * Draws a motif: one shape a line, `colour kind numbers`, in a square from -100 to 100.
   * Kinds: c x y r · e x y rx ry turn · r x y width height corner turn · p path · l width path (a line).
   * A colour with `/opacity` is light or shade: flat, without outline. `*5` at the end repeats it around the centre.
   */
  motif(shorthand: string): string {
    return shorthand
      .trim()
      .split('\n')
      .map((line) => this.#shape(line.trim()))
      .join('');
  }

  #shape(line: string): string {
    const [, colour = '', kind, rest = '', copies] = /^(\S+) (\w) (.*?)(?: \*(\d+))?$/.exec(line) ?? [];
    const [base = '', opacity] = colour.split('/');
    const flat = `fill="${base}" fill-opacity="${opacity}"`;
    const full = `fill="${opacity ? '' : this.solid(base)}" stroke="${opacity ? '' : darker(base, 0.62)}" stroke-width="3.5" stroke-linejoin="round"`;
    const look = opacity ? flat : full;
    const numbers = rest.split(' ').map(Number);
    const [a = 0, b = 0, c = 0, d = 0, e = 0, turn = 0] = numbers;
    const draw = () => {
      switch (kind) {
        case 'c':
          return `<circle cx="${a}" cy="${b}" r="${c}" ${look}/>`;
        case 'e':
          return `<ellipse cx="${a}" cy="${b}" rx="${c}" ry="${d}" transform="rotate(${e} ${a} ${b})" ${look}/>`;
        case 'r':
          return `<rect x="${a}" y="${b}" width="${c}" height="${d}" rx="${e}" transform="rotate(${turn} ${a + c / 2} ${b + d / 2})" ${look}/>`;
        case 'p':
          return `<path d="${rest}" ${look}/>`;
        case 'l': {
          const [width, ...path] = rest.split(' ');
          const stroke = (colour: string, more: number) =>
            `<path d="${path.join(' ')}" fill="none" stroke="${colour}" stroke-width="${Number(width) + more}" stroke-linecap="round" stroke-linejoin="round" ${opacity ? `stroke-opacity="${opacity}"` : ''}/>`;
          return opacity ? stroke(base, 0) : stroke(darker(base, 0.62), 6) + stroke(base, 0);
        }
        default:
          throw new Error(`Unreadable line of a motif: ${line}`);
      }
    };
    if (!copies) return draw();
    const count = Number(copies);
    return Array.from(
      { length: count },
      (_, index) => `<g transform="rotate(${(index * 360) / count})">${draw()}</g>`,
    ).join('');
  }
}

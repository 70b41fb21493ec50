export interface Size {
  /** Layout units. */
  width: number;
  height: number;
  /** Pixels for each layout unit; 3 suits nearly every phone. */
  density?: number;
}

export const svg = ({ width, height, density = 3 }: Size, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width * density}" height="${height * density}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

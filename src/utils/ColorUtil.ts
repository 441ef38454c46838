const RGBA = /rgba\(([\d.]+), ([\d.]+), ([\d.]+), ([\d.]+)\)/;

/** Colour texts of the charts: "#rrggbb", "rgb(r, g, b)" and "rgba(r, g, b, a)" with a blank after each comma. */
export class ColorUtil {
  static hexToRgb(hex: string, alpha?: number): string {
    const channels = [1, 3, 5].map((start) => Number.parseInt(hex.slice(start, start + 2), 16)).join(', ');
    return alpha ? `rgba(${channels}, ${alpha})` : `rgb(${channels})`;
  }

  static rgbaAlphaMultiply(color: string, factor: number): string {
    const [, red, green, blue, alpha] = RGBA.exec(color) ?? [];
    return alpha ? `rgba(${red}, ${green}, ${blue}, ${Number(alpha) * factor})` : color;
  }

  static revert(color: string): string {
    const [, red, green, blue, alpha] = RGBA.exec(color) ?? [];
    if (!alpha) return color;
    return `rgba(${[red, green, blue].map((channel) => 255 - Number(channel)).join(', ')}, ${alpha})`;
  }
}

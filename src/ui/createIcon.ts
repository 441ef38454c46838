/*
 * Builds an SVG element by hand from a Font Awesome icon definition, coloured by the surrounding
 * text.
 */
import type { IconDefinition } from '@fortawesome/fontawesome-svg-core';

/**
 * Elements made without this namespace would not be drawn as SVG.
 */
const SVG = 'http://www.w3.org/2000/svg';

/** An icon for markup that no component draws. */
export function createIcon({ icon: [width, height, , , paths] }: IconDefinition, ...classes: string[]): SVGElement {
  const svg = document.createElementNS(SVG, 'svg');
  svg.setAttribute('viewBox', `0 0 ${width} ${height}`);
  svg.setAttribute('aria-hidden', 'true');
  svg.classList.add('fa-icon', ...classes);
  // The definition holds one path or several; flat() makes a list of either.
  for (const data of [paths].flat()) {
    const path = document.createElementNS(SVG, 'path');
    path.setAttribute('d', data);
    path.setAttribute('fill', 'currentColor');
    svg.append(path);
  }
  return svg;
}

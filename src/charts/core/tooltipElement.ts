/*
 * Shows a chart's tooltip as an HTML element next to the canvas instead of drawing it on the
 * canvas. Each canvas has at most one element, kept in a shared map, filled anew on each showing
 * and hidden through its opacity. It stays in the page until it is removed by canvas.
 */
import type { Chart, TooltipModel } from 'chart.js';
import { FilterXSS } from 'xss';

import './charts.css';

/** Lines may mark parts of their text; nothing else of their markup counts. */
const lineFilter = new FilterXSS({
  whiteList: { b: [], br: [], em: [], i: [], small: ['class'], span: ['class', 'style'], strong: [] },
  css: { whiteList: { color: true } },
  stripIgnoreTag: true,
  stripIgnoreTagBody: ['script', 'style'],
});
/**
 * Without a "<" there is no tag to filter, so plain lines skip the parser.
 */
const filterLine = (line: string): string => (line.includes('<') ? lineFilter.process(line) : line);

/** By canvas: ids repeat in articles and in details that are open above one another. */
const elements = new WeakMap<HTMLCanvasElement, HTMLElement>();

/** Lets a tooltip stand at the edges of the canvas's box. */
export function makePositioned(box: HTMLElement | null): void {
  // The computed position is empty for a box outside the document, and that counts as static.
  // Other values already make the box a reference for its children and stay untouched.
  if (box && ['', 'static'].includes(getComputedStyle(box).position)) box.style.position = 'relative';
}

function getElement(canvas: HTMLCanvasElement): HTMLElement {
  const element = elements.get(canvas) ?? document.createElement('div');
  element.className = 'zov-chart-tooltip';
  elements.set(canvas, element);
  // The landscape view takes the canvas to another place.
  if (element.parentElement !== canvas.parentElement) {
    makePositioned(canvas.parentElement);
    // Appending an element that already has a parent moves it, so none is left behind in the old
    // place.
    canvas.parentElement?.append(element);
  }
  return element;
}

/**
 * The map alone would let go of the canvas, but not take the element out of the page. A later
 * showing creates a new one.
 */
export function removeTooltipElement(canvas: HTMLCanvasElement): void {
  elements.get(canvas)?.remove();
  elements.delete(canvas);
}

/**
 * Texts pass the filter here, just before they become markup; markers are ready elements and
 * don't.
 */
function createList(className: string, lines: readonly { html: string; marker?: HTMLElement }[]): HTMLElement {
  const list = document.createElement('ul');
  list.className = className;
  for (const { html, marker } of lines) {
    const text = document.createElement('span');
    text.innerHTML = filterLine(html);
    const item = document.createElement('li');
    item.append(...(marker ? [marker] : []), text);
    list.append(item);
  }
  return list;
}

/**
 * Without colours the marker gets another class and serves as a placeholder.
 */
function createMarker(colors?: { backgroundColor: unknown; borderColor: unknown }): HTMLElement {
  const marker = document.createElement('i');
  marker.className = colors ? 'tl-marker' : 'tl-no-marker';
  if (colors) {
    marker.style.backgroundColor = String(colors.backgroundColor);
    marker.style.borderColor = String(colors.borderColor);
  }
  return marker;
}

/** Draws the tooltip beside the canvas, on the side away from the finger. */
export function showTooltipElement({ chart, tooltip }: { chart: Chart; tooltip: TooltipModel<'line'> }): void {
  const { canvas } = chart;
  // The library sets the canvas of a destroyed chart to null.
  if (!canvas?.parentElement) return;
  if (tooltip.opacity === 0) {
    // Looks the element up without creating one, so hiding a tooltip that was never shown does
    // nothing.
    elements.get(canvas)?.style.setProperty('opacity', '0');
    return;
  }
  if (!tooltip.body) return;
  const element = getElement(canvas);
  const titles = tooltip.title.map((html) => ({ html }));
  // Only the first line of an item carries its colours; further lines get the placeholder.
  const lines = tooltip.body.flatMap((item, index) =>
    item.lines.map((html, line) => ({ html, marker: createMarker(line ? undefined : tooltip.labelColors[index]) })),
  );
  element.replaceChildren(createList('tl-header', titles), createList('tl-body', lines));
  const { left, right } = chart.chartArea;
  // With a chart area from 50 to 650 the middle is 350, so a caret at 200 sends the tooltip to the
  // right.
  const isLeftHalf = tooltip.caretX < (left + right) / 2;
  element.style.opacity = '1';
  element.style.left = isLeftHalf ? 'auto' : '0';
  // Distance from the canvas's right edge to that of its box: 800 wide, canvas at 20 and 700 wide,
  // gives 80px.
  element.style.right = isLeftHalf
    ? `${canvas.parentElement.clientWidth - canvas.offsetLeft - canvas.offsetWidth}px`
    : 'auto';
}

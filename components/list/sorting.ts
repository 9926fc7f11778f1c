/** A row's place in its list. */
export type Box = { top: number; height: number };

export type Drag = { from: number; to: number };

/** Rows of these heights, one below the other. */
export function stacked(heights: readonly number[], gap: number): Box[] {
  let top = 0;
  return heights.map((height) => {
    const box = { top, height };
    top += height + gap;
    return box;
  });
}

/**
 * The row at `from`, moved by so much, takes this place: a neighbour whose middle it covers gives
 * way.
 */
export function placeOf(boxes: readonly Box[], from: number, distance: number): number {
  const { top, height } = boxes[from] ?? { top: 0, height: 0 };
  const start = top + distance;
  const end = start + height;
  const middle = (box: Box) => box.top + box.height / 2;
  const passed = boxes.slice(from + 1).filter((box) => end > middle(box)).length;
  const risen = boxes.slice(0, from).filter((box) => start < middle(box)).length;
  return from + passed - risen;
}

/** How far the row at `index` gives way while another is dragged. */
export function displaced(boxes: readonly Box[], { from, to }: Drag, index: number, gap: number) {
  const room = (boxes[from]?.height ?? 0) + gap;
  if (index > from && index <= to) return -room;
  return index < from && index >= to ? room : 0;
}

export function moved<Row>(rows: readonly Row[], from: number, to: number): Row[] {
  const others = rows.filter((_, index) => index !== from);
  return [...others.slice(0, to), ...rows.slice(from, from + 1), ...others.slice(to)];
}

/** The outlines of a pie's slices around its middle, clockwise from the top, and where their texts stand. */
export function slicesOf(values: readonly number[], total: number, radius: number, textRadius: number) {
  const middle = radius;
  const at = (share: number, distance: number) => {
    const angle = 2 * Math.PI * share;
    return { x: middle + distance * Math.sin(angle), y: middle - distance * Math.cos(angle) };
  };
  let start = 0;
  return values.map((value) => {
    // An arc that ends where it began would draw nothing.
    const share = Math.min(value / total, 0.9999);
    const [from, to] = [at(start, radius), at(start + share, radius)];
    const text = at(start + share / 2, textRadius);
    start += share;
    return { path: `M${middle} ${middle}L${from.x} ${from.y}A${radius} ${radius} 0 ${share > 0.5 ? 1 : 0} 1 ${to.x} ${to.y}Z`, text };
  });
}

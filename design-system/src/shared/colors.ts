/** Whether white text on this colour reaches a contrast of 4.5:1. Only "#rrggbb" is measured; other forms count as light. */
export function carriesWhiteText(color: string | undefined): boolean {
  if (!/^#[\da-f]{6}$/i.test(color ?? '')) return false;
  const [red, green, blue] = [1, 3, 5].map((at) => {
    const share = parseInt(color!.slice(at, at + 2), 16) / 255;
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 1.05 / (0.2126 * red + 0.7152 * green + 0.0722 * blue + 0.05) >= 4.5;
}

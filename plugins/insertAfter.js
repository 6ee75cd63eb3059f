/** Puts `code` on lines of its own after the first place where `anchor` stands; once. */
module.exports = function insertAfter(source, anchor, code) {
  if (source.includes(code)) return source;
  const at = source.indexOf(anchor);
  if (at < 0) throw new Error(`The native template has no "${anchor}" to stand after.`);
  const end = at + anchor.length;
  return `${source.slice(0, end)}\n${code}${source.slice(end)}`;
};

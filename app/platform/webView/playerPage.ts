const ALLOWED = 'accelerometer; autoplay; encrypted-media; gyroscope; picture-in-picture';

/** A page that holds nothing but an embedded player, and tells its host on which site it stands. */
export function playerPage(address: string): string {
  const source = address.replace(/[&"<>]/g, (sign) => `&#${sign.charCodeAt(0)};`);
  return `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body, iframe { width: 100%; height: 100%; margin: 0; border: 0; background: #000; display: block }</style>
<iframe src="${source}" allow="${ALLOWED}" allowfullscreen referrerpolicy="strict-origin-when-cross-origin"></iframe>`;
}

/** Scheme and host. */
export const originOf = (link: string): string => /^[^:/?#]+:\/\/[^/?#]*/.exec(link)?.[0] ?? '';

export const pathOf = (link: string): string => link.slice(originOf(link).length).replace(/[?#].*/s, '');

/** A part of an address as people read it; one that isn't well encoded stays as it is. */
export function decoded(part: string): string {
  try {
    return decodeURIComponent(part);
  } catch {
    return part;
  }
}

/** The path segment that follows the last `marker` of a link; null without the marker. */
export function segmentAfter(link: string, marker: string): string | null {
  const at = link.lastIndexOf(marker);
  return at < 0
    ? null
    : link
        .slice(at + marker.length)
        .replace(/[/?#].*/s, '')
        .trim();
}

/** Like `segmentAfter`, but only a segment that can be an id: not empty, and no step along the path. */
export function idAfter(link: string, marker: string): string | null {
  const id = segmentAfter(link, marker);
  return id && !/^\.+$|[\s\\]/.test(id) ? id : null;
}

/** The referral code of a shared link, or "". Older links have a second "?" where "&" belongs. */
export const referralCodeOf = (link: string): string => decoded(/[?&]referral_code=([^&?#]*)/.exec(link)?.[1] ?? '');

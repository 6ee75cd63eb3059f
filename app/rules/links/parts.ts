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
export const referralCodeOf = (link: string): string => /[?&]referral_code=([^&?#]*)/.exec(link)?.[1] ?? '';

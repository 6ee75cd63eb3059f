// What the path of a link can name. It is JavaScript because app.config.ts reads it too: on Android, the app claims only
// the paths that these words make.

/** These stand before an id. The web says "activities" where the app's own links say "activity". */
const beforeId = /** @type {const} */ (['activities', 'activity', 'packages', 'collections', 'sub_buckets', 'explore']);

const alone = /** @type {const} */ (['bookings', 'invitefriends', 'game', 'profile']);

module.exports = { beforeId, alone };

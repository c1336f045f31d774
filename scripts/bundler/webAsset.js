/**
 * A Metro asset plugin. Expo's web export saves "x@3x.png" under that name, but the app requests "x.png". Its size in
 * points is already known here.
 */
module.exports = (asset) => ({ ...asset, scales: [1] });

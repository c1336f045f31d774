/** Whether Metro is making the production web build: see scripts/expo.ts. False for Android, development and Jest. */
module.exports = process.env.EXPO_UNSTABLE_TREE_SHAKING === '1';

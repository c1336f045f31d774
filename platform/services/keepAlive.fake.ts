export const keepAlive = {};

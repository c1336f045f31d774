export const restart = async () => window.location.reload();

export const loadSocketClient = async () => (await import('socket.io-client')).io;

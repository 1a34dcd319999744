import { io } from 'socket.io-client';

type Load<Value> = (() => Value) | (() => Promise<Value>);

/** Returns the function that opens a socket. Browsers download it first, which can fail. */
export const loadSocketClient: Load<typeof io> = () => io;

/*
 * Detects a listener on a localhost port by connecting: success means taken, any error means free.
 */
import { createConnection } from 'node:net';

export const isPortTaken = (port) =>
  new Promise((resolve) => {
    const connection = createConnection({ port, host: 'localhost' });
    connection.once('connect', () => {
      connection.destroy();
      resolve(true);
    });
    connection.once('error', () => resolve(false));
  });

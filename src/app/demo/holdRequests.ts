import axios, { type AxiosInstance, type InternalAxiosRequestConfig } from 'axios';

/**
 * Keeps the requests of a client back until the returned function is called. They then go the way
 * that the client has by that time.
 */
export const holdRequests = (client: AxiosInstance) => {
  const transport = client.defaults.adapter;
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  const hold = async (request: InternalAxiosRequestConfig) => {
    await released;
    return axios.getAdapter(client.defaults.adapter)(request);
  };
  client.defaults.adapter = hold;
  return () => {
    if (client.defaults.adapter === hold) {
      client.defaults.adapter = transport;
    }
    release();
  };
};

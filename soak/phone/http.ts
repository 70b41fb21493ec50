import axios, { type InternalAxiosRequestConfig } from 'axios';
import { meanwhile } from '../time';
import { readCookies } from './cookies';

const send = axios.getAdapter('http');

// Clients take this over when they are made. A phone sends its cookies by itself; the log is not kept.
axios.defaults.adapter = async (config: InternalAxiosRequestConfig) => {
  if (config.url === '/logsHandler') {
    return { data: {}, status: 200, statusText: '', headers: {}, config };
  }
  const cookies = Object.entries(await readCookies()).map((pair) => pair.join('='));
  config.headers.set('cookie', cookies.join('; '));
  return meanwhile(send(config));
};

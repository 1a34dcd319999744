import { buildSettings } from '@/core/buildSettings';
import { getDeviceLocale } from '@/intl/model/deviceLocale';

export const HALVEX_TILE_SIZE = 256;
export const HALVEX_MAX_ZOOM = 22;

const { mapServiceKey: key, mapServiceUrl: host } = buildSettings;

export const HALVEX_TILE_URL_BASIC = `${host}/map/1/tile/basic/main/{z}/{x}/{y}.png?key=${key}&tileSize=${HALVEX_TILE_SIZE}&language=${getDeviceLocale()}&`;
export const HALVEX_TILE_URL_INCIDENT = `${host}/traffic/map/4/tile/incidents/s3/{z}/{x}/{y}.png?key=${key}&t=-1&tileSize=${HALVEX_TILE_SIZE}`;

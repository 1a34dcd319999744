import {
  type InteractiveLayerOptions,
  LatLng,
  Layer,
  type LeafletEvent,
  type Map as LeafletMap,
  type Point,
  type ZoomAnimEvent,
} from 'leaflet';
import type { Position } from '@/vocabulary/basics';
import { toLatLng, ZOOM_ANIMATION } from './leafletMap';

/** Within one step, a marker covers those further north. */
const Z_INDEX_STEP = 1000;
/** In pixels: how far a marker's label can reach from its position. */
const MARGIN = 100;

const toTransform = ({ x, y }: Point) => `translate(${x}px, ${y}px)`;

/**
 * Positions an element of the marker pane. Leaflet's own `Marker` is too slow for hundreds of them:
 * it gives each a compositor layer, and a CSS transition that fires three events per zoom.
 */
export class LeafletMarker extends Layer {
  override options: InteractiveLayerOptions = { bubblingMouseEvents: false };
  private element?: HTMLElement;
  private position: Position = { latitude: 0, longitude: 0 };
  private zIndex = 0;
  private animation?: Animation;
  private latLng = new LatLng(0, 0);

  /** Returns a function that takes the marker off the map. The element is left to its owner. */
  attach(map: LeafletMap, element: HTMLElement): () => void {
    this.element = element;
    this.addTo(map).addInteractiveTarget(element);
    return () => {
      this.removeInteractiveTarget(element).remove();
      this.element = undefined;
    };
  }

  place(position: Position, zIndex: number): void {
    this.position = position;
    this.zIndex = zIndex;
    this.update();
  }

  /** Leaflet anchors a bound popup here. */
  getLatLng(): LatLng {
    return this.latLng;
  }

  override onAdd(): this {
    return this;
  }

  override onRemove(): this {
    return this;
  }

  override getEvents() {
    const { animateZoom, update } = this;
    return { moveend: update, viewreset: update, zoom: update, zoomanim: animateZoom };
  }

  private update(): void {
    if (!this.element) return;
    const latLng = toLatLng(this._map, this.position);
    if (!this.latLng.equals(latLng, 0)) {
      this.latLng = new LatLng(...latLng);
      this.fire('move', { latlng: this.latLng });
    }
    this.animation?.cancel();
    this.animation = undefined;
    this.moveTo(this._map.latLngToLayerPoint(latLng));
  }

  private animateZoom(event: LeafletEvent): void {
    const { center, zoom } = event as ZoomAnimEvent;
    const map = this._map;
    const middle = map.containerPointToLayerPoint(map.getSize().divideBy(2));
    const origin = map.project(center, zoom).subtract(middle).round();
    const target = map.project(this.latLng, zoom).round().subtract(origin);
    const path = [map.latLngToLayerPoint(this.latLng), target];
    // Most of a clustered layer's markers are off the screen, and each animation costs a layer.
    const reach = map.getSize().divideBy(2).add([MARGIN, MARGIN]);
    if (path.some((point) => reach.contains(point.subtract(middle)))) {
      this.animation = this.element?.animate({ transform: path.map(toTransform) }, ZOOM_ANIMATION);
    }
    this.moveTo(target);
  }

  private moveTo(point: Point): void {
    const zIndex = point.y + this.zIndex * Z_INDEX_STEP;
    this.element?.style.setProperty('transform', toTransform(point));
    this.element?.style.setProperty('z-index', String(zIndex));
  }
}

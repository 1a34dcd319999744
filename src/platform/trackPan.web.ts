import { PAN_THRESHOLD, type PanRelease, type PanViewProps } from './panTypes';

interface PanListener {
  end(release: PanRelease): void;
  move(translation: number): void;
  start(direction: number): void;
}

interface Sample {
  readonly position: number;
  readonly time: number;
}

/** The velocity is averaged over this many milliseconds before the release. */
const VELOCITY_WINDOW = 100;

function getVelocity(samples: readonly Sample[], releaseTime: number): number {
  const recent = samples.filter(({ time }) => releaseTime - time <= VELOCITY_WINDOW);
  const [first, last] = [recent.at(0), recent.at(-1)];
  if (!first || !last || first.time === last.time) return 0;
  return ((last.position - first.position) / (releaseTime - first.time)) * 1000;
}

/** Browsers fire a click on the element where a drag started; this swallows it. */
function ignoreClick(): void {
  const stop = (event: Event) => event.stopPropagation();
  window.addEventListener('click', stop, true);
  setTimeout(() => window.removeEventListener('click', stop, true));
}

/** Reports the pans that start on `element`. Returns an unsubscribe function. */
export function trackPan(element: HTMLElement, axis: PanViewProps['axis'], listener: PanListener) {
  const field = axis === 'x' ? 'clientX' : 'clientY';
  const threshold = PAN_THRESHOLD[axis];
  let tracking: AbortController | undefined;

  const onDown = (down: PointerEvent) => {
    if (!down.isPrimary || down.button !== 0) return;
    const samples: Sample[] = [];
    /** Where the pointer crossed the threshold. */
    let origin: number | undefined;
    let translation = 0;

    const onMove = (event: PointerEvent) => {
      if (event.pointerId !== down.pointerId) return;
      const position = event[field];
      samples.push({ position, time: event.timeStamp });
      if (origin === undefined) {
        const isScrolling = axis === 'x' && Math.abs(event.clientY - down.clientY) > threshold;
        if (isScrolling) return tracking?.abort();
        if (Math.abs(position - down[field]) <= threshold) return;
        origin = position;
        listener.start(Math.sign(position - down[field]));
      }
      translation = position - origin;
      listener.move(translation);
    };
    const onRelease = (event: PointerEvent) => {
      if (event.pointerId !== down.pointerId) return;
      tracking?.abort();
      if (origin === undefined) return;
      ignoreClick();
      listener.end({ translation, velocity: getVelocity(samples, event.timeStamp) });
    };

    tracking?.abort();
    tracking = new AbortController();
    // On the window, because the pointer can leave the element.
    const options = { capture: true, signal: tracking.signal };
    window.addEventListener('pointermove', onMove, options);
    window.addEventListener('pointerup', onRelease, options);
    window.addEventListener('pointercancel', onRelease, options);
  };

  element.addEventListener('pointerdown', onDown);
  return () => {
    element.removeEventListener('pointerdown', onDown);
    tracking?.abort();
  };
}

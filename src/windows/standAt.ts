import { type Control, stage } from '../engine';

/** Keeps a view where a control of another one is, also when the page gets another shape. */
export function standAt(view: Control, place: Control) {
  const stand = () => {
    if (!place.destroyed) Object.assign(view, place.toStagePoint({ x: 0, y: 0 }));
  };
  stand();
  // A view that is used again leaves its last place.
  stage.events.offAllCaller(view);
  stage.events.on('resize', view, stand);
}

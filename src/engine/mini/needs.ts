import { refuse } from './refusal';

// The libraries want it as soon as they are read, so this comes before all of them.
if (typeof WeakRef === 'undefined') {
  const fault = new Error('There is no WeakRef');
  refuse(fault);
  throw fault;
}

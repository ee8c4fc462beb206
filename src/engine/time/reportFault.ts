/** A fault in one callback is written down and doesn't stop the others. */
export function reportFault(fault: unknown) {
  console.error(fault);
}

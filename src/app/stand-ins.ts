/** Functions that web views below Chromium 93 and iOS 15.4 lack: the build lowers only the syntax. */

function at<T>(this: readonly T[], index: number): T | undefined {
  return this[index < 0 ? this.length + index : index];
}
function hasOwn(object: object, key: PropertyKey): boolean {
  return Object.getOwnPropertyDescriptor(object, key) !== undefined;
}

// "for in" passes over properties that are defined so, as over the real ones
if (!Array.prototype.at) Object.defineProperty(Array.prototype, 'at', { value: at });
if (!Object.hasOwn) Object.defineProperty(Object, 'hasOwn', { value: hasOwn });

/** The standard method codec of the host's message channels. All numbers are little-endian. */
export type HostValue =
  | null
  | undefined
  | boolean
  | number
  | string
  | Uint8Array
  | readonly HostValue[]
  | { readonly [key: string]: HostValue };

/** A decoded value; maps become plain objects. */
type DecodedValue = unknown;

const LARGEST_INT32 = 0x7fffffff;
const utf8 = new TextEncoder();

class Writer {
  private data = new Uint8Array(256);
  private view = new DataView(this.data.buffer);
  private length = 0;

  /** Returns the place of the new bytes. May replace `data` and `view`. */
  private reserve(count: number): number {
    const at = this.length;
    this.length += count;
    if (this.length > this.data.length) {
      const larger = new Uint8Array(Math.max(this.length, this.data.length * 2));
      larger.set(this.data);
      this.data = larger;
      this.view = new DataView(larger.buffer);
    }
    return at;
  }

  private put(width: number, write: (view: DataView, at: number) => void) {
    const at = this.reserve(width);
    write(this.view, at);
  }

  private byte(value: number) {
    this.put(1, (view, at) => view.setUint8(at, value));
  }

  private size(value: number) {
    if (value < 254) return this.byte(value);
    if (value <= 0xffff) {
      this.byte(254);
      return this.put(2, (view, at) => view.setUint16(at, value, true));
    }
    this.byte(255);
    this.put(4, (view, at) => view.setUint32(at, value, true));
  }

  private block(type: number, content: Uint8Array) {
    this.byte(type);
    this.size(content.length);
    const at = this.reserve(content.length);
    this.data.set(content, at);
  }

  private number(value: number) {
    if (!Number.isInteger(value)) {
      this.byte(6);
      this.reserve((8 - (this.length % 8)) % 8);
      this.put(8, (view, at) => view.setFloat64(at, value, true));
    } else if (value >= -LARGEST_INT32 - 1 && value <= LARGEST_INT32) {
      this.byte(3);
      this.put(4, (view, at) => view.setInt32(at, value, true));
    } else {
      this.byte(4);
      this.put(8, (view, at) => view.setBigInt64(at, BigInt(value), true));
    }
  }

  value(value: HostValue): this {
    if (value == null) this.byte(0);
    else if (typeof value === 'boolean') this.byte(value ? 1 : 2);
    else if (typeof value === 'number') this.number(value);
    else if (typeof value === 'string') this.block(7, utf8.encode(value));
    else if (value instanceof Uint8Array) this.block(8, value);
    else if (isList(value)) {
      this.byte(12);
      this.size(value.length);
      for (const item of value) this.value(item);
    } else {
      const entries = Object.entries(value);
      this.byte(13);
      this.size(entries.length);
      for (const [key, item] of entries) this.value(key).value(item);
    }
    return this;
  }

  raw(value: number): this {
    this.byte(value);
    return this;
  }

  done(): Uint8Array {
    return this.data.slice(0, this.length);
  }
}

function isList(value: object): value is readonly HostValue[] {
  return Array.isArray(value);
}

class MessageReader {
  private at = 0;
  private readonly data: Uint8Array;
  private readonly view: DataView;

  constructor(data: Uint8Array) {
    this.data = data;
    this.view = new DataView(data.buffer, data.byteOffset, data.byteLength);
  }

  /** Throws a RangeError when the message is too short. */
  private take(count: number): number {
    const at = this.at;
    if (at + count > this.data.length) throw new RangeError('message too short');
    this.at += count;
    return at;
  }

  byte(): number {
    return this.data[this.take(1)]!;
  }

  private size(): number {
    const first = this.byte();
    if (first < 254) return first;
    return first === 254
      ? this.view.getUint16(this.take(2), true)
      : this.view.getUint32(this.take(4), true);
  }

  private align(width: number) {
    this.take((width - (this.at % width)) % width);
  }

  private numbers(width: number, read: (at: number) => number): number[] {
    const size = this.size();
    this.align(width);
    const start = this.take(size * width);
    return Array.from({ length: size }, (_, index) => read(start + index * width));
  }

  value(): DecodedValue {
    const { view } = this;
    const type = this.byte();
    switch (type) {
      case 0:
        return null;
      case 1:
        return true;
      case 2:
        return false;
      case 3:
        return view.getInt32(this.take(4), true);
      case 4:
        return Number(view.getBigInt64(this.take(8), true));
      case 6:
        this.align(8);
        return view.getFloat64(this.take(8), true);
      case 7: {
        const size = this.size();
        const start = this.take(size);
        return new TextDecoder().decode(this.data.subarray(start, start + size));
      }
      case 8: {
        const size = this.size();
        const start = this.take(size);
        return this.data.slice(start, start + size);
      }
      case 9:
        return this.numbers(4, at => view.getInt32(at, true));
      case 10:
        return this.numbers(8, at => Number(view.getBigInt64(at, true)));
      case 11:
        return this.numbers(8, at => view.getFloat64(at, true));
      case 14:
        return this.numbers(4, at => view.getFloat32(at, true));
      case 12: {
        const size = this.size();
        const items: DecodedValue[] = [];
        for (let index = 0; index < size; index++) items.push(this.value());
        return items;
      }
      case 13: {
        const size = this.size();
        const entries: [string, DecodedValue][] = [];
        for (let index = 0; index < size; index++)
          entries.push([String(this.value()), this.value()]);
        return Object.fromEntries(entries);
      }
      default:
        throw new RangeError(`unknown type ${type}`);
    }
  }
}

interface MethodCall {
  method: string;
  args: DecodedValue;
}

/** An error answer of the other side. */
export class HostError extends Error {
  readonly code: string;
  readonly details: unknown;

  constructor(code: string, message: string, details: unknown = null) {
    super(message);
    this.name = 'HostError';
    this.code = code;
    this.details = details;
  }
}

export const encodeCall = (method: string, args: HostValue) =>
  new Writer().value(method).value(args).done();

export function decodeCall(message: Uint8Array): MethodCall {
  const reader = new MessageReader(message);
  return { method: String(reader.value()), args: reader.value() };
}

export const encodeAnswer = (result: HostValue) => new Writer().raw(0).value(result).done();

export const encodeError = (code: string, message: string, details: HostValue = null) =>
  new Writer().raw(1).value(code).value(message).value(details).done();

/** Returns the result of a call; throws a `HostError` for an error answer. */
export function decodeAnswer(message: Uint8Array): DecodedValue {
  const reader = new MessageReader(message);
  if (reader.byte() === 0) return reader.value();
  throw new HostError(String(reader.value()), String(reader.value() ?? ''), reader.value());
}

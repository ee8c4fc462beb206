type Bytes = Uint8Array<ArrayBuffer>;
/** A value as it is sent: a whole number below 2^32, or bytes, before which their length is written. */
type Raw = number | Bytes;

/** Turns the value of a field into what is sent for it, and back. */
export interface ProtoField<Value> {
  write(value: Value): readonly Raw[];
  read(raws: readonly Raw[]): Value;
}

const CONTINUES = 0x80;
/** The lowest bits of a tag. They tell how long the value behind it is. */
const VARINT = 0;
const FIXED64 = 1;
const LENGTH = 2;
const FIXED32 = 5;

function required<Value>(write: (value: Value) => Raw, read: (raw: Raw) => Value): ProtoField<Value> {
  return {
    write: (value) => [write(value)],
    read(raws) {
      const raw = raws.at(-1);
      if (raw === undefined) throw new Error('A field is missing');
      return read(raw);
    },
  };
}

function bytesOf(raw: Raw): Bytes {
  if (typeof raw === 'number') throw new Error('Bytes expected');
  return raw;
}

/** Small numbers of either sign are short. */
export const sint32 = required<number>(
  (value) => ((value << 1) ^ (value >> 31)) >>> 0,
  (raw) => {
    if (typeof raw !== 'number') throw new Error('Number expected');
    return (raw >>> 1) ^ -(raw & 1);
  },
);

export const text = required<string>(
  (value) => new TextEncoder().encode(value),
  (raw) => new TextDecoder().decode(bytesOf(raw)),
);

export const optional = <Value>(field: ProtoField<Value>): ProtoField<Value | undefined> => ({
  write: (value) => (value === undefined ? [] : field.write(value)),
  read: (raws) => (raws.length > 0 ? field.read(raws) : undefined),
});

export const repeated = <Value>(field: ProtoField<Value>): ProtoField<Value[]> => ({
  write: (values) => values.flatMap((value) => field.write(value)),
  read: (raws) => raws.map((raw) => field.read([raw])),
});

/** A Protocol Buffers message (proto2). Its fields are numbered from 1 in the order in which they are given. */
export class ProtoMessage<Message extends object> {
  /** The message as a field of another one. */
  readonly field = required<Message>(
    (value) => this.encode(value),
    (raw) => this.decode(bytesOf(raw)),
  );

  constructor(private readonly fields: { [name in keyof Message]-?: ProtoField<Message[name]> }) {}

  encode(message: Message): Bytes {
    const parts: Bytes[] = [];
    let number = 0;
    for (const name in this.fields) {
      number++;
      for (const raw of this.fields[name].write(message[name])) {
        if (typeof raw === 'number') parts.push(varints((number << 3) | VARINT, raw));
        else parts.push(varints((number << 3) | LENGTH, raw.length), raw);
      }
    }
    return joinBytes(parts);
  }

  /** Throws when the bytes aren't such a message. */
  decode(bytes: Bytes): Message;
  decode(bytes: Bytes): unknown {
    const raws = readFields(bytes);
    const entries: [name: string, value: unknown][] = [];
    for (const name in this.fields) {
      entries.push([name, this.fields[name].read(raws.get(entries.length + 1) ?? [])]);
    }
    return Object.fromEntries(entries);
  }
}

export function joinBytes(parts: readonly Bytes[]): Bytes {
  const whole = new Uint8Array(parts.reduce((sum, { length }) => sum + length, 0));
  let at = 0;
  for (const part of parts) {
    whole.set(part, at);
    at += part.length;
  }
  return whole;
}

/** Seven bits a byte, the lowest first. */
function varints(...values: number[]): Bytes {
  const bytes: number[] = [];
  for (let value of values) {
    for (; value >= CONTINUES; value >>>= 7) bytes.push((value & 0x7f) | CONTINUES);
    bytes.push(value);
  }
  return new Uint8Array(bytes);
}

/** All values by the number of their field, unknown fields included. */
function readFields(bytes: Bytes): Map<number, Raw[]> {
  const fields = new Map<number, Raw[]>();
  let at = 0;
  const take = (length: number) => {
    at += length;
    if (at > bytes.length) throw new Error('The message is cut off');
    return bytes.subarray(at - length, at);
  };
  const varint = () => {
    let value = 0;
    for (let shift = 0; ; shift += 7) {
      const [byte] = take(1);
      // What stands above 32 bits is only the sign once more.
      if (shift < 32) value |= (byte & 0x7f) << shift;
      if (byte < CONTINUES) return value >>> 0;
    }
  };
  while (at < bytes.length) {
    const tag = varint();
    const values = fields.get(tag >>> 3) ?? [];
    fields.set(tag >>> 3, values);
    switch (tag & 7) {
      case VARINT:
        values.push(varint());
        break;
      case LENGTH:
        values.push(take(varint()));
        break;
      case FIXED64:
        take(8);
        break;
      case FIXED32:
        take(4);
        break;
      default:
        throw new Error('Not a message');
    }
  }
  return fields;
}

/** As the client reads what comes while it still comes: its length, then itself. */
export function chunk(parts: unknown) {
  const text = JSON.stringify(parts);
  return `${text.length}\n${text}`;
}

const encoder = new TextEncoder();

/**
 * How the client streams both ways over plain requests: it posts what it says, and hears the answers
 * by one more request, which stays open. What an earlier one may have lost comes again.
 */
export class Channel {
  readonly id = crypto.randomUUID();
  #sent: [number: number, message: object[]][] = [];
  #last = 0;
  #line?: ReadableStreamDefaultController<Uint8Array>;

  get last() {
    return this.#last;
  }
  send = (message: object) => {
    this.#sent.push([++this.#last, [message]]);
    this.#write(this.#sent.slice(-1));
  };
  /** The answers after this one, and those to come. */
  follow(heard: number) {
    this.end();
    this.#sent = this.#sent.filter(([number]) => number > heard);
    return new ReadableStream<Uint8Array>({
      start: (line) => {
        this.#line = line;
        if (this.#sent.length > 0) this.#write(this.#sent);
      },
    });
  }
  end() {
    this.#line?.close();
    this.#line = undefined;
  }
  #write(parts: unknown[]) {
    this.#line?.enqueue(encoder.encode(chunk(parts)));
  }
}

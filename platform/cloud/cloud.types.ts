export type Stop = () => void;

export type CloudUser = { uid: string };

/** A value for `add` and `update`: the time at which the database stores the record. */
export const SERVER_TIME: unique symbol = Symbol('the server’s time');

export type Fields = Record<string, unknown>;

/** Times come as Date, and as null until the server has set them. */
export type Doc = { id: string; data: Fields };

export type Query = {
  /** The collection, with the record that it belongs to: ['room-conversation', id, 'messages']. */
  path: string[];
  where?: [field: string, op: '==' | 'array-contains' | 'in', value: unknown][];
  /** Without it the records come by id; a record without the field is left out. */
  newestBy?: string;
  limit?: number;
};

export type CloudDb = {
  get(query: Query): Promise<Doc[]>;
  /** Every delivery holds the whole result; the first always comes, and never before this returns. */
  listen(query: Query, next: (docs: Doc[]) => void, fail: (error: Error) => void): Stop;
  add(path: string[], data: Fields): Promise<{ id: string }>;
  update(path: string[], change: Fields): Promise<void>;
  /** The same change of several records of a collection, in one go. */
  updateAll(path: string[], ids: string[], change: Fields): Promise<void>;
};

type CloudAuth = {
  signIn(customToken: string): Promise<{ user: CloudUser }>;
  signOut(): Promise<void>;
  /** Tells the present state once, then every change. */
  onChange(callback: (user: CloudUser | null) => void): Stop;
};

type CloudFiles = {
  /** Gives the address to download it from. The store serves the file as the type that it is told. */
  upload(path: string, file: { uri: string; type: string }): Promise<string>;
};

export type CloudApp = { db: CloudDb; auth: CloudAuth; files: CloudFiles };

export type CloudOptions = Record<string, string>;

export type CloudApps = {
  find(name: string): CloudApp | undefined;
  /** Throws when the name is taken or the options are refused. */
  create(name: string, options: CloudOptions): CloudApp;
};

/** What `files.read` gives on the phone would arrive empty: the cloud's client knows its own blobs. */
export const fileBlob = async (uri: string): Promise<Blob> => (await fetch(uri)).blob();

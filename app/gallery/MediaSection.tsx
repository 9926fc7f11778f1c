import { Pickers } from './media/Pickers';
import { PhotoFields } from './media/PhotoFields';
import { Uploads } from './media/Uploads';

/** Fields, sheets and views for photos, videos and documents. */
export function MediaSection() {
  return (
    <>
      <Uploads />
      <PhotoFields />
      <Pickers />
    </>
  );
}

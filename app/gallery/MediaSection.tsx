import { PhotoFields } from './media/PhotoFields';
import { Pickers } from './media/Pickers';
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

import { Bone } from '../list/Bone';

type SkeletonTextLoaderProps = { width?: number; height?: number; borderRadius?: number };

/** One bar in place of a text that loads. */
export function SkeletonTextLoader(props: SkeletonTextLoaderProps) {
  const { width = 100, height = 10, borderRadius = 4 } = props;
  return <Bone style={{ width, height, borderRadius }} />;
}

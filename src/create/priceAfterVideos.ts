const PER_VIDEO = 50;

/** Each video that was watched towards a thing takes something off its price. */
export const priceAfterVideos = (gold: number, videos: number) => gold - PER_VIDEO * videos;

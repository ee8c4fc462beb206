/** A picture of the space that only the graphics card holds. */
interface CardPicture {
  /** Brings it there again from its file. */
  fill(): void;
}

/** All of them, for a graphics card that has lost what it had. */
export const cardPictures = new Set<CardPicture>();

/** The theme of deals that were picked by hand: green where others have the main colour. */
export const pickGreen = '[--main:#538f45] dark:[--main:#8bc77d]'

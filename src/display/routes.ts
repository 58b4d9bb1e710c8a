declare module '#/navigation/routes' {
  interface Routes {
    /** The addresses of the pictures to show full screen. */
    ImagesSwiper: { images: string[] }
  }
}

export {}

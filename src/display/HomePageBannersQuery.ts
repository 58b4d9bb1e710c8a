/*
 * Asks for the home page's banners, with mobile pictures and texts beside the general ones.
 */
import { graphql } from '#/api/graphql'

export const HomePageBannersQuery = graphql(`
  query {
    homePageBanners {
      banners {
        imageUrl
        title
        subtitle
        imageMobileUrl
        titleMobile
        subtitleMobile
        buttonText
        buttonLink
      }
    }
  }
`)
